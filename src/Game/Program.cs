Console.WriteLine("Fernhoof Farm");
