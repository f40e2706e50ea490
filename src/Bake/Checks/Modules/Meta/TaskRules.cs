namespace Bake.Checks;

/// <summary>Daily, weekly and special tasks: their rewards, and the rows that they name by id.</summary>
internal sealed class TaskRules : ContentRules
{
    protected override void Check()
    {
        foreach (var set in (string[])["dailyTask", "weekTask"])
        {
            Need($"{set}.basic.open", $"{set}.config.*.list.0");
            Link($"{set}.config.*.reward.?", "object.config.*.key");
            Link($"{set}.basic.stage.*.reward.?", "object.config.*.key");
            Link($"{set}.config.*.list.*.condition", $"{set}.condition");
        }

        Link("specTask.config.*.ads", "specTask.ads");
        Link("specTask.config.*.list.*.resource", "specTask.resource");
    }
}
