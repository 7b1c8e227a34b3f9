System.Console.WriteLine("Roamly");
