namespace Game.Battle;

/// <summary>
/// A foe's place in a formation: x is added to the formation's distance from the hero, y is the height on the field.
/// </summary>
public sealed class ChapterPointConfig : NSConfigObject
{
    public Vector2 vec { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => vec = parameters.vec2Value("vec");
}
