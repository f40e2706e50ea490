namespace Game.Battle;

/// <summary>The data of all buffs, among which the player chooses during a run.</summary>
public sealed class BuffDataHandler : SimpleDataHandler<BuffConfigRoot, BuffDataRoot, BuffDataHandler>
{
    public override string module => "buff";
}

public sealed class BuffConfigRoot : SimpleConfigRoot<BuffConfig>;

public sealed class BuffDataRoot : SimpleDataRoot<BuffConfig, BuffData, BuffConfigRoot>;
