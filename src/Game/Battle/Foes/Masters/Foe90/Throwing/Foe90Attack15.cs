/*
 * Lobs one lump for each strike of each family member. prepare picks the patterns and restarts the
 * bullet count, and Throw then combines place, bullet and warning time from separate lists.
 */
namespace Game.Battle;

/// <summary>The mud lady's family lobs one pattern of lumps together. Each member has its own place in the pattern.</summary>
public sealed class Foe90Attack15 : Foe90BaseThrow
{
    private List<int> _bulletSeq = [];
    private List<int> _warningSeq = [];
    private int _bulletIndex;

    public new Foe90Attack15Config config => (Foe90Attack15Config)base.config;

    private Foe Head => enemy.mainFoe ?? enemy;

    public override void prepare()
    {
        // Members share the head's randomIndex and so arrive at the same pattern; a negative index
        // counts as 0. The warning pattern below is drawn by each member for itself.
        _bulletSeq = config.bulletSeq.Cycled(Math.Max(Head.randomIndex, 0))!;
        _warningSeq = config.warningSeq.getRandomOne() ?? [];
        _bulletIndex = 0;
        base.prepare();
    }

    protected override void Throw()
    {
        // With center, X comes from the head and Y from the target, and the offsets are not
        // mirrored. Otherwise direction flips their X.
        var (start, direction) = config.center ? (Shots.TargetFoot with { X = Head.footCenter.X }, 1) : Shots.FrontOfCompany();
        var offset = config.bulletPos[_bulletSeq.Cycled(Math.Max(enemyData.atkIndex, 0))];
        var con = config.bulletConfig.Cycled(_bulletIndex++)!;
        var turn = enemyData.atkSkillObj.atkIndex;
        // Without a turn or a warning pattern, the bullet's own time counts.
        var seconds = turn != IC.NotFound && _warningSeq.Count > 0 ? config.warningTimes.Cycled(_warningSeq.Cycled(turn)) : con.warningTime;
        if (config.extraWarningTimes.Count > 0)
            seconds += config.extraWarningTimes.getRandomOne();
        Shots.Lob(con, start + offset * new Vector2(direction, 1), lump => lump.warningTime = seconds);
    }
}
