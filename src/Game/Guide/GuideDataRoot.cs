namespace Game.Guide;

/// <summary>All guides, listed by their order.</summary>
public sealed class GuideDataRoot : SimpleProtobufDataRoot<GuideConfig, GuideData, GuideConfigRoot>
{
    protected override void updateValue()
    {
        base.updateValue();
        dataList = [.. dataList.OrderBy(static guide => guide.config.Order)];

        // The better weapon is only pointed out in the session in which the chest gave it.
        if (getData(GuideId.Chest) is { } chest && getData(GuideId.BetterWeapon) is { } weapon)
            (weapon.triggerCount, weapon.completeCount) = (chest.triggerCount, chest.completeCount);
    }
}
