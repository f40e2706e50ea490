namespace Game.Social;

/// <summary>Badges of invitation events: for a missing name, and for rewards of invitees.</summary>
public sealed class CallBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var form in CallForm.Loaded)
        {
            var root = form.Root;
            Badge(form.Key, under: form.Event.redPointKey);
            Badge(form.NameBadge, under: form.Key)
                .Offer(() => string.IsNullOrEmpty(root.name))
                .On(root, (it, rule) => it.updateNameEvent += rule.Check);
            WatchSlots(form);
            Group(() => LockTasks(form)).On(form.Event, (it, group) => it.updateCurrentDataEvent += group.Check);
        }
    }

    private void WatchSlots(CallForm form)
    {
        Badge(form.SlotsBadge, under: form.Key);
        foreach (var slot in form.Root.setUserList)
        {
            // Without "Slot", slot 2 of the first event would have the key of the second event's tab, "callSet2".
            Badge($"{form.SlotsBadge}Slot{slot.id}", under: form.SlotsBadge)
                .Dot(() => slot.status == CallSlotStatus.Unlock)
                .On(slot, (it, rule) =>
                {
                    it.unlockEvent += rule.Check;
                    it.claimEvent += rule.Check;
                });
        }
    }

    /// <summary>Tasks may be completed before a code is entered, but can't be claimed then, so their badge is locked.</summary>
    private void LockTasks(CallForm form)
    {
        if (form.Event.currData is { } content)
        {
            Badge(content.redPointTaskTabKey)
                .Locked(() => !form.Root.unlockTask)
                .On(form.Root, (it, rule) => it.RecordApplied += rule.Check);
        }
    }
}
