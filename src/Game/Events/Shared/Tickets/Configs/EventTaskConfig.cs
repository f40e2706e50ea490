using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>A task of an event with tickets. It has a single step.</summary>
public partial class EventTaskConfig : NSConfigObject
{
    public interface IFields
    {
        int Id { set; }
        string Category => Daily;
        string Desc { get; }
        string Type { get; }
        int Count { get; }
        string Calculation { get; }
        MapField<string, double> Reward { get; }
        RepeatedField<int> ChestId { get; }
    }

    /// <summary>The value of <see cref="quality"/> for a task that counts every quality.</summary>
    public const int AnyQuality = -1;

    private const string Daily = "day";

    /// <summary>Whether the task begins anew each day. Any other task can be done only once by each player.</summary>
    public bool isDaily { get; private set; }

    /// <summary>Source text with the gaps "[count]" and "[currCount]".</summary>
    public string desc { get; private set; } = "";

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    [Read] public int count { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    /// <summary>The ids of the chests that count, for a task that asks to open chests; all chests if it is empty.</summary>
    public IReadOnlyList<int> chestId { get; private set; } = [];

    /// <summary>The quality that counts, or <see cref="AnyQuality"/>.</summary>
    public int quality { get; protected set; } = AnyQuality;

    [Read] public SimpleRewardListConfig reward { get; protected set; } = [];

    /// <summary>Takes over the message's fields.</summary>
    public virtual void reload(int id, MapField<string, ProtobufLuckyBoxConfig>? boxes = null)
    {
        var fields = (IFields)this;
        fields.Id = this.id = id;
        reward = fields.Reward.ToRewards(boxes);
        (count, chestId) = (fields.Count, fields.ChestId);
        Read(fields.Category, fields.Desc, fields.Type, fields.Calculation);
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        chestId = parameters.intListValue("chestId");
        Read(Text("category"), Text("desc"), Text("type"), Text("calculation"));

        string Text(string key) => parameters.stringValue(key, "")!;
    }

    private void Read(string category, string desc, string type, string calculation) =>
        (isDaily, this.desc, this.type, cal) =
            (category == Daily, desc, TaskType.GetType(type), Cal.Cals.GetValueOrDefault(calculation, Cal.Add));
}

/// <summary>The reward for claiming a number of tasks.</summary>
public class EventTaskStageConfig : NSConfigObject
{
    public interface IFields
    {
        int Id { set; }
        int Count { get; }
        MapField<string, double> Reward { get; }
        string Name { get; }
    }

    public int count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload(int id)
    {
        var fields = (IFields)this;
        fields.Id = this.id = id;
        (count, reward) = (fields.Count, fields.Reward.ToRewards().Named(fields.Name));
    }
}
