namespace Engine.Sound;

public enum AudioCategory
{
    /// <summary>One track at a time, repeated without end.</summary>
    Music,

    /// <summary>Any number at once, each played once.</summary>
    SFX,
}
