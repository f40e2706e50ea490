using Game.Social;

namespace Bake.Checks;

/// <summary>An invitation event has a manual, as many slots as the server fills, and a reward for each task.</summary>
internal sealed class CallRules : ContentRules
{
    protected override void Check()
    {
        CallConfigRoot?[] tables =
            [CallDataHandler.Instance.configRoot, CallDataHandler2.Instance.configRoot, CallDataHandler3.Instance.configRoot];
        Judge(
            "hd.config", CallForm.All.Zip(tables).Select(static call => KeyValuePair.Create(call.First.EventId, call)),
            static call => call.Second == null ? null : FaultOf(call.First, call.Second));
    }

    private static string? FaultOf(CallForm form, CallConfigRoot table)
    {
        if (table.configList.Count == 0 || table.getRewards.Count != CallDataRoot.InviteCodeGetLimit)
            return $"{form.Key}.json needs a manual, and one row in getReward";
        if (!table.setRewards.Keys.Order().SequenceEqual(Enumerable.Range(1, CallDataRoot.InviteCodeSetLimit)))
            return $"{form.Key}.json needs the rows 1 to {CallDataRoot.InviteCodeSetLimit} in setReward";

        var contents = Game.Events.HDDataHandler.Instance.configRoot?.getConfig(form.EventId)?.configList ?? [];
        return contents.Exists(static content => content.tasks.Count != content.rewards.Count) ? "each task needs a row in reward" : null;
    }
}
