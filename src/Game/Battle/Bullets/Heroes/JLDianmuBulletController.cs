/*
 * Picks a new foe at each beat of the base class's timer, which calls triggerEffect, and asks the
 * owner for a bullet through createBullet.
 */
namespace Game.Battle;

/// <summary>A fast volley that strikes the nearest foes, each of them once.</summary>
public class JLDianmuBulletController : JLBulletController
{
    private const float Reach = 99;

    /// <summary>
    /// Foes struck in this volley; start empties it, so the next volley may strike them again.
    /// </summary>
    private readonly HashSet<Unit> unitList = [];

    public override float interval => 0.05f;

    public override void start()
    {
        unitList.Clear();
        base.start();
    }

    public override void triggerEffect()
    {
        Unit? nearest = null;
        var least = Reach;
        foreach (var foe in battleObject.hero.unitMgr.activeEnemies())
        {
            var distance = Vector2.Distance(battleObject.hero.bodyCenter, foe.bodyCenter);
            if (distance < least && foe.assailable && !unitList.Contains(foe))
                (nearest, least) = (foe, distance);
        }

        // The base counts this beat all the same: with a bulletCount of 5 and just two foes to
        // strike, three beats stay empty.
        if (nearest == null)
            return;

        unitList.Add(nearest);
        createBullet(nearest);
    }
}

public sealed class JLLeigongBulletController : JLDianmuBulletController;
