namespace Game.Events;

/// <summary>The player's run of the event. Its trial pays battle gold, which buys abilities.</summary>
public sealed class TDSHDData : EventTrialData<TDSHDConfig>
{
    public override string module => EduModule.TDSHD;

    public override string redPointKey => RedPointKey.TDSHD + id;

    public override int energyResource => Resource.TDSHDEnergy;

    public override void BindTo(TrialDataRoot root)
    {
        base.BindTo(root);
        root.tdsHDData = this;
    }

    public override void Settle(EducationData hub)
    {
        base.Settle(hub);
        hub.ForgetLearnedAbilities();
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, TDSHDDataHandler.Instance);
    }
}
