Console.WriteLine("no window yet");
