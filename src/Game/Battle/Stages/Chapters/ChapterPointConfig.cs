namespace Game.Battle;

/// <summary>
/// A foe's place in a formation: x is added to the formation's distance from the hero, y is the height on the field.
/// </summary>
public sealed partial class ChapterPointConfig : NSConfigObject
{
    [Read] public Vector2 vec { get; private set; }
}
