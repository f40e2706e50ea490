using Messages;

namespace Game.Social;

/// <summary>A clan boss: a wave of the clans' trial. The server counts his health in multiples of the foe's basic health.</summary>
public sealed record ClanBoss(ChapterWaveConfig Wave)
{
    public string Name => LocalizedUtils.StringForKey(Wave.name);

    public string Icon => $"ui://TrialUI/TrialBossIcon{Wave.foeIcon}";

    /// <summary>The address of his full picture.</summary>
    public string Picture => $"ui://TrialUI/ClanBoss{Wave.foeIcon}";

    public double BaseHealth => Wave.getFoeConfig()!.basic.health;

    public static bool HasFallen(ClanTrialModel state) => Mathd.isZero(state.HpRate);

    /// <summary>That multiple of his basic health, as a short number.</summary>
    public string Points(double rate) => ObjectConvert.toMPString(Math.Ceiling(BaseHealth * rate));
}
