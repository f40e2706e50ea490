namespace Game.Events;

/// <summary>
/// The badges of each common event's current content: one for each of its tabs, and below them those of its modules.
/// </summary>
public sealed class HDBadges : BadgeWatcher
{
    /// <summary>Adds a badge. For use in <see cref="HDSection.Watch"/>.</summary>
    public BadgeRule Add(string key, string? under = null) => Badge(key, under);

    protected override void Watch()
    {
        foreach (var data in educationData.hdDataRoot?.dataList ?? [])
            Group(() => WatchContent(data)).On(data, (it, group) => it.updateCurrentDataEvent += group.Check);
    }

    private void WatchContent(HDData data)
    {
        if (data.currData is not { } content)
            return;

        Badge(content.redPointKey, under: data.redPointKey);
        foreach (var section in data.activeModule.Select(HDSection.Of).OfType<HDSection>())
        {
            Badge(section.TabKey(content), under: content.redPointKey);
            section.Watch(this, content);
        }
    }
}
