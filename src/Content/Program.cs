Console.WriteLine("Assets are up to date.");
