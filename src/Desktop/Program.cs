Console.WriteLine("scene: none");
