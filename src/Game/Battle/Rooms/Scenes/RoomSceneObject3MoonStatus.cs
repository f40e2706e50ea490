namespace Game.Battle;

/// <summary>The phases of the moon's animation.</summary>
public enum RoomSceneObject3MoonStatus
{
    None = 0,

    /// <summary>The moon rises.</summary>
    Prepare = 1,

    Stay = 2,
    Appear = 3,
    Disappear = 4,
    Over = 5,
}
