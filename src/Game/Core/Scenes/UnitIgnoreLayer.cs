using Engine.Collision;

namespace Game.Core;

/// <summary>The battle layers that can touch each other. It is enough if one of two layers lists the other.</summary>
public static class UnitIgnoreLayer
{
    public static readonly UnitLayer[] ControlBody = [];
    public static readonly UnitLayer[] Room = [UnitLayer.HeroBullet, UnitLayer.FoeBullet, UnitLayer.FoeGroundBullet];
    public static readonly UnitLayer[] Hero = [UnitLayer.Edge, UnitLayer.FoeBullet];
    public static readonly UnitLayer[] Npc = [UnitLayer.Edge, UnitLayer.FoeBullet];
    public static readonly UnitLayer[] Foe = [UnitLayer.Edge, UnitLayer.HeroBullet, UnitLayer.NpcBullet];
    public static readonly UnitLayer[] HeroBullet = [UnitLayer.Foe, UnitLayer.Room];
    public static readonly UnitLayer[] NpcBullet = [UnitLayer.Foe, UnitLayer.Room];
    public static readonly UnitLayer[] FoeBullet = [UnitLayer.Hero, UnitLayer.Room, UnitLayer.Npc];
    public static readonly UnitLayer[] FoeGroundBullet = [UnitLayer.Edge, UnitLayer.Room];
    public static readonly UnitLayer[] Bullet = [UnitLayer.Hero, UnitLayer.Foe, UnitLayer.Npc, UnitLayer.Room];
    public static readonly UnitLayer[] Edge = [UnitLayer.Hero, UnitLayer.Foe, UnitLayer.Npc, UnitLayer.FoeGroundBullet];

    /// <summary>Sets the rules for the layers of the battle, before any unit exists. Other layers stay as they are.</summary>
    public static void IgnoreLayer()
    {
        for (var layer = UnitLayer.ControlBody; layer < UnitLayer.Max; layer++)
        {
            for (var other = layer; other < UnitLayer.Max; other++)
                Physics.SetLayerCollision((int)layer, (int)other, false);
        }

        ignoreLayer(UnitLayer.ControlBody, ControlBody);
        ignoreLayer(UnitLayer.Room, Room);
        ignoreLayer(UnitLayer.Hero, Hero);
        ignoreLayer(UnitLayer.Npc, Npc);
        ignoreLayer(UnitLayer.Foe, Foe);
        ignoreLayer(UnitLayer.HeroBullet, HeroBullet);
        ignoreLayer(UnitLayer.NpcBullet, NpcBullet);
        ignoreLayer(UnitLayer.FoeBullet, FoeBullet);
        ignoreLayer(UnitLayer.Edge, Edge);
        ignoreLayer(UnitLayer.FoeGroundBullet, FoeGroundBullet);
        ignoreLayer(UnitLayer.Bullet, Bullet);
    }

    /// <summary>Despite its name, this lets the layer touch the listed ones.</summary>
    private static void ignoreLayer(UnitLayer layer, UnitLayer[] layers)
    {
        foreach (var other in layers)
            Physics.SetLayerCollision((int)layer, (int)other, true);
    }
}
