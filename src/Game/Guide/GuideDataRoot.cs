namespace Game.Guide;

/// <summary>All guides, sorted by their order.</summary>
public sealed class GuideDataRoot : SimpleProtobufDataRoot<GuideConfig, GuideData, GuideConfigRoot>
{
    protected override void updateValue()
    {
        base.updateValue();
        dataList = [.. dataList.OrderBy(static guide => guide.config.Order)];

        // The guide to the better weapon only follows in the session in which the chest was opened.
        if (getData(GuideId.Chest) is { } chest && getData(GuideId.BetterWeapon) is { } weapon)
            (weapon.triggerCount, weapon.completeCount) = (chest.triggerCount, chest.completeCount);
    }
}
