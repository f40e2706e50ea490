namespace Engine.Sound;

public enum AudioCategory
{
    /// <summary>One track at a time, which starts over at its end.</summary>
    Music,

    /// <summary>Any number at once, each played to its end.</summary>
    SFX,
}
