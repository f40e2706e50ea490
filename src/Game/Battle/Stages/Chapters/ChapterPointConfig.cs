namespace Game.Battle;

/// <summary>A place at which a foe appears: how much further away than the others, and how high on the field.</summary>
public sealed class ChapterPointConfig : NSConfigObject
{
    public Vector2 vec { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => vec = parameters.vec2Value("vec");
}
