namespace Game.Data;

/// <summary>Where tables can be kept.</summary>
public enum DBType
{
    PlayerPrefs,
    Sqlite,

    /// <summary>Nothing keeps them yet.</summary>
    Serialization,
}
