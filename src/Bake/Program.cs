Console.WriteLine("baked: nothing yet");
