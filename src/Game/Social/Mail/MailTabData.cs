namespace Game.Social;

/// <summary>A tab of the mailbox, and whether it is open yet.</summary>
public sealed class MailTabData : UnitSimpleData<MailTabConfig>
{
    public event Action<MailTabData>? unlockEvent;

    /// <summary>Null for a tab that is always unlocked.</summary>
    public UnlockSystemData? unlockSystemData { get; private set; }

    public string name => LocalizedUtils.StringForKey(config.name);

    public bool isUnlock => unlockSystemData?.isUnlock ?? true;

    protected override void updateValue()
    {
        base.updateValue();
        unlockSystemData?.unlockSystemAction -= onUnlock;
        unlockSystemData = UnlockSystemDataHandler.Instance.dataRoot?.getDataByKey(config.unlockSystem);
        unlockSystemData?.unlockSystemAction += onUnlock;
    }

    private void onUnlock(UnlockSystemData _) => unlockEvent?.Invoke(this);
}
