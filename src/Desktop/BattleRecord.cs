using EducationUI;
using Engine.Scenes;
using Game.Battle;

namespace Desktop;

/// <summary>What came of the battle in a capture, for whoever balances the game.</summary>
internal sealed class BattleRecord : Component
{
    private const int Gold = 1;

    private BattleObject? battle;
    private int kills, deaths;

    /// <summary>Counts in all scenes that come.</summary>
    public static BattleRecord Begin()
    {
        var owner = new SceneObject(nameof(BattleRecord)) { Persistent = true };
        return owner.Add<BattleRecord>();
    }

    /// <summary>Rows `name: value`.</summary>
    public void Report(TextWriter output)
    {
        var main = EducationNode.Instance;
        output.WriteLine($"stage: {main?.curStage + 1 ?? 0}");
        output.WriteLine($"kills: {kills}");
        output.WriteLine($"deaths: {deaths}");
        output.WriteLine(FormattableString.Invariant($"gold: {main?.mainData.resourceShowCount(Gold) ?? 0:0}"));
    }

    protected override void OnFrame()
    {
        if (EducationNode.Instance?.battleObject is not { } running || running == battle)
            return;

        battle = running;
        battle.enemyDeadEvent += (_, way) => kills += way == LeaveBattleType.Death ? 1 : 0;
        battle.changeBattleStatusEvent += status => deaths += status == BattleStatus.FailAnime && !running.hero.active ? 1 : 0;
    }
}
