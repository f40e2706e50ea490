/*
 * Two wave bullets differ from their base classes only in a drawn width of 2.6 and a fixture
 * raised by a tenth of their height.
 */
namespace Game.Battle;

/// <summary>A wave whose figure is drawn smaller.</summary>
public sealed class FGBullet1 : FGBullet
{
    public override Vector2 fixtureOffset => new(0, 0.1f * size.Y);

    protected override float DrawnWidth => 2.6f;
}

public sealed class ZZGBullet1 : ZZGBullet
{
    public override Vector2 fixtureOffset => new(0, 0.1f * size.Y);

    protected override float DrawnWidth => 2.6f;
}
