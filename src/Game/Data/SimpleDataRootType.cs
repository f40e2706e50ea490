namespace Game.Data;

/// <summary>How a root saves its children.</summary>
public enum SimpleDataRootType
{
    /// <summary>By id: {"7": {...}}.</summary>
    Dict = 0,

    /// <summary>In a list: [{"id": 7, ...}].</summary>
    List = 1,
}
