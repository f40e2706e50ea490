namespace Game.Battle;

/// <summary>Her family lobs one pattern together: each takes its own point of it.</summary>
public sealed class Foe90Attack15 : Foe90BaseThrow
{
    private List<int> _bulletSeq = [];
    private List<int> _warningSeq = [];
    private int _bulletIndex;

    public new Foe90Attack15Config config => (Foe90Attack15Config)base.config;

    private Foe Head => enemy.mainFoe ?? enemy;

    public override void prepare()
    {
        _bulletSeq = config.bulletSeq.Cycled(Math.Max(Head.randomIndex, 0))!;
        _warningSeq = config.warningSeq.getRandomOne() ?? [];
        _bulletIndex = 0;
        base.prepare();
    }

    protected override void Throw()
    {
        var (startX, direction) = config.center ? (Head.footCenter.X, 1) : FrontOfFamily();
        var offset = config.bulletPos[_bulletSeq.Cycled(Math.Max(enemyData.atkIndex, 0))];
        var con = config.bulletConfig.Cycled(_bulletIndex++)!;
        var turn = enemyData.atkSkillObj.atkIndex;
        var seconds = turn != IC.NotFound && _warningSeq.Count > 0 ? config.warningTimes.Cycled(_warningSeq.Cycled(turn)) : con.warningTime;
        if (config.extraWarningTimes.Count > 0)
            seconds += config.extraWarningTimes.getRandomOne();
        Shots.Lob(con, new Vector2(startX + offset.X * direction, Shots.TargetFoot.Y + offset.Y), lump => lump.warningTime = seconds);
    }

    /// <returns>The x of the one nearest to the hero's side, and 1 when that side is the right.</returns>
    private (float X, int Direction) FrontOfFamily()
    {
        List<float> places = [.. Head.avatarFoes.Select(static foe => foe.footCenter.X).DefaultIfEmpty(enemy.footCenter.X)];
        var own = enemy.footCenter.X;
        return places.Average() < Shots.TargetFoot.X ? (Math.Max(places.Max(), own), 1) : (Math.Min(places.Min(), own), -1);
    }
}
