/*
 * Gives shortcuts to the hero and the foes' bullets, restarts unit ids from 0, and pushes units
 * group by group.
 */
namespace Game.Battle;

partial class UnitManager
{
    /// <summary>
    /// Null when the group's array is empty or its first entry is not a Hero.
    /// </summary>
    public Hero? hero => units[UnitGroup.Hero].Array is [Hero first, ..] ? first : null;

    public Unit[] enemyBullets => units[UnitGroup.FoeBullet].Array;

    public bool checkActiveEnemy => enemyCount > 0;

    public void startUnitId() => unitId = 0;

    public void stopUnitId() => unitId = 0;

    public ActiveUnits activeFoeBullets() => activeUnits(UnitGroup.FoeBullet);

    /// <summary>
    /// No group has the index -1, so none is skipped.
    /// </summary>
    public void pushAllUnits() => pushAllUnitsWithout(-1);

    public void pushAllUnitsWithout(int group)
    {
        for (var i = UnitGroup.Max - 1; i >= 0; i--)
        {
            if (i != group)
                pushUnits(i);
        }
    }

    /// <summary>
    /// Needs foeBulletOtherData to be set beforehand; the ! only silences the compiler.
    /// </summary>
    public Unit createFoeOtherBullet(BulletInstanceData data, Dictionary<string, object?>? parameters = null) =>
        CreateBullet(UnitGroup.FoeBullet, foeBulletOtherData!, data, parameters);
}
