namespace Engine.Sound;

public enum AudioCategory
{
    /// <summary>One track at a time, repeated without end.</summary>
    Music,

    /// <summary>Any number at once, each played once.</summary>
    SFX,

    /// <summary>Effects of what lies behind the windows. They have a volume of their own, on top of that of all effects.</summary>
    Scene,
}
