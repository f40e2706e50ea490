namespace Game.Core;

/// <summary>What can hit what: every fighter, bullet and wall of the battle lies on one of these layers.</summary>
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
