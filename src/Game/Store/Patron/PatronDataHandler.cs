namespace Game.Store;

/// <summary>Patron cards, which pay every day.</summary>
public sealed class PatronDataHandler : SimpleDataHandler<PatronConfigRoot, PatronDataRoot, PatronDataHandler>
{
    public override string module => "patron";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class PatronDataRoot : SimpleDataRoot<PatronConfig, PatronData, PatronConfigRoot>, IUpdateTimeObject
{
    /// <returns>Whether a card has ended or begun a new day.</returns>
    public bool updateByNtpTime(int ntpTime) => dataList.Count(card => card.updateByNtpTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, PatronDataHandler.Instance);
    }
}
