namespace Game.Data;

public static class SimpleMulti
{
    /// <summary>The default keys of a file's groups.</summary>
    public static readonly string[] Keys = ["config"];
}
