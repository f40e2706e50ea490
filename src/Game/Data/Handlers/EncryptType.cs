namespace Game.Data;

/// <summary>How a table is stored on the device. On the way to the server no table is plain.</summary>
public enum EncryptType
{
    None,

    /// <summary>With the key of all installations: readable before the player is known.</summary>
    Common,

    /// <summary>With the player's own key.</summary>
    Private,
}
