namespace Game.Events;

/// <summary>A trial event with tasks and an exchange.</summary>
public sealed class XTJTrialDataHandler : SimpleProtoBufDataHandler<XTJTrialConfigRoot, XTJTrialDataRoot, XTJTrialDataHandler>
{
    public override string module => "xtjtrial";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new XTJTrialConfigRoot();
        configRoot.reload();
    }
}

// TODO: live events
public sealed class XTJTrialDataRoot : UnitSimpleData<XTJTrialConfigRoot>;
