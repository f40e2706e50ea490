namespace Game.Meta;

/// <summary>Things that the player uses up.</summary>
public sealed class PropDataHandler : SimpleDataHandler<PropConfigRoot, PropDataRoot, PropDataHandler>
{
    public override string module => "prop";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: props
public sealed class PropConfigRoot : NSConfigObject;

public sealed class PropDataRoot : UnitSimpleData<PropConfigRoot>
{
    public Action? noAdsByTimeStatusChangeEvent { get; set; }

    /// <summary>For now the player needs no tea breaks.</summary>
    public bool noAdsByTime { get; private set; }

    // Kinds of trials that give more since the player owns something.
    public bool doubleIronTrialReward { get; private set; }

    public bool doubleGoldTrialReward { get; private set; }

    public bool doublePvpTrialReward { get; private set; }

    public bool doubleChipTrialReward { get; private set; }

    public bool threeChipTrialReward { get; private set; }
}
