namespace Game.Data;

/// <summary>The kinds of storage for tables.</summary>
public enum DBType
{
    PlayerPrefs,
    Sqlite,

    /// <summary>Has no implementation yet.</summary>
    Serialization,
}
