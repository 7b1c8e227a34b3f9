System.Console.WriteLine("Roamly content builder");
