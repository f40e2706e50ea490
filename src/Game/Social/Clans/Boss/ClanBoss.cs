using Messages;

namespace Game.Social;

/// <summary>One of the clans' bosses: a wave of their trial. The server counts his health in multiples of his foe's.</summary>
public sealed record ClanBoss(ChapterWaveConfig Wave)
{
    public string Name => LocalizedUtils.StringForKey(Wave.name);

    public string Icon => $"ui://TrialUI/TrialBossIcon{Wave.foeIcon}";

    /// <summary>The whole figure.</summary>
    public string Picture => $"ui://TrialUI/ClanBoss{Wave.foeIcon}";

    public double BaseHealth => Wave.getFoeConfig()!.basic.health;

    public static bool HasFallen(ClanTrialModel state) => Mathd.isZero(state.HpRate);

    /// <summary>So many times his base health, as a short number.</summary>
    public string Points(double rate) => ObjectConvert.toMPString(Math.Ceiling(BaseHealth * rate));
}
