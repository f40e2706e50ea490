namespace Game.Events;

/// <summary>The event at the forge, whose second lady takes apprentices.</summary>
public sealed class XTJTrialDataHandler : SimpleProtoBufDataHandler<XTJTrialConfigRoot, XTJTrialDataRoot, XTJTrialDataHandler>
{
    public override string module => "xtjtrial";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override XTJTrialConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(XTJTrialConfigRoot config) => config.reload();
}

/// <summary>One for each entry of the configuration; that of entry 1 is the running event.</summary>
public sealed class XTJTrialDataRoot : SimpleProtobufDataRoot<XTJTrialConfig, XTJTrialData, XTJTrialConfigRoot>;
