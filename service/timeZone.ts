/** The city's own time, wherever the service runs. */
process.env.TZ = 'Asia/Ho_Chi_Minh';
