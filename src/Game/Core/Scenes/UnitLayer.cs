namespace Game.Core;

/// <summary>The collision layers of the battle: every fighter, bullet and wall is on one of them.</summary>
public enum UnitLayer
{
    ControlBody = 8,
    Room,
    Hero,
    Npc,
    Foe,
    HeroBullet,
    FoeBullet,
    NpcBullet,
    Obstacle,
    Edge,
    FoeGroundBullet,
    Bullet,
    Max,
}
