/*
 * Three cuts in the hero's facing direction differ in their animation and in where their box lies.
 */
namespace Game.Battle;

/// <summary>A cut along the ground, well ahead of the hero.</summary>
public sealed class FBJDBullet1 : AreaStrikeBullet
{
    /// <summary>
    /// The offset is multiplied by the size: a bullet of 4 by 2 has the middle of its box at (4,
    /// 1), a full width ahead.
    /// </summary>
    protected override Vector2 BoxOffset => new(1, 0.5f);
    protected override bool Mirrored => true;

    protected override void Place()
    {
        base.Place();
        xy = sourceUnit.footCenter;
    }
}

public sealed class FBJDBullet2 : AreaStrikeBullet
{
    protected override string Anime => "skill2";
    protected override Vector2 BoxOffset => new(0.4f, 0.3f);
    protected override bool Mirrored => true;
}

public sealed class FBJDBullet3 : AreaStrikeBullet
{
    protected override string Anime => "skill3";
    protected override Vector2 BoxOffset => new(0.5f, 0.5f);
    protected override bool Mirrored => true;
}
