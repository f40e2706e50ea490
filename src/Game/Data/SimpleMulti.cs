namespace Game.Data;

public static class SimpleMulti
{
    /// <summary>The groups of a file that names none.</summary>
    public static readonly string[] Keys = ["config"];
}
