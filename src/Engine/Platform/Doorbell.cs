namespace Roamly.Engine;

/// <summary>
/// How a second start reaches the copy that runs already: it leaves a note in the data folder, with the address that it was
/// given, and the other one takes it away.
/// </summary>
public sealed class Doorbell(string folder)
{
    /// <summary>Milliseconds after which the other copy must be hanging, and between two looks for an answer.</summary>
    const int Patience = 3000,
        Pause = 50;

    readonly string _note = Path.Combine(folder, "called");

    /// <summary>False if nobody answers.</summary>
    public bool Ring(string? address)
    {
        try
        {
            Write(address);
            File.Move(_note + ".new", _note, overwrite: true);
            for (int waited = 0; waited < Patience; waited += Pause)
            {
                if (!File.Exists(_note))
                    return true;
                Thread.Sleep(Pause);
            }
            File.Delete(_note);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning(error.Message);
        }
        return false;
    }

    /// <summary>The address with which somebody rang, empty if there was none; null if nobody did.</summary>
    public string? Answer()
    {
        if (!File.Exists(_note))
            return null;
        try
        {
            string address = File.ReadAllText(_note);
            File.Delete(_note);
            return address;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>On a full disk there is only room for an empty note. That rings as well.</summary>
    void Write(string? address)
    {
        try
        {
            File.WriteAllText(_note + ".new", address);
        }
        catch (IOException error)
        {
            Log.Warning($"The game only comes to the front: {error.Message}");
        }
    }
}
