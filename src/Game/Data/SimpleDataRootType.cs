namespace Game.Data;

/// <summary>How a root saves its children.</summary>
public static class SimpleDataRootType
{
    /// <summary>By id: {"7": {...}}.</summary>
    public const int Dict = 0;

    /// <summary>In a list: [{"id": 7, ...}].</summary>
    public const int List = 1;
}
