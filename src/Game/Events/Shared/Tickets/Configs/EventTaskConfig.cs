using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>Something that an event asks of the player, in one step.</summary>
public class EventTaskConfig : NSConfigObject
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

    /// <summary>For <see cref="quality"/>.</summary>
    public const int AnyQuality = -1;

    private const string Daily = "day";

    /// <summary>It begins anew each day. Any other is there once for each player.</summary>
    public bool isDaily { get; private set; }

    /// <summary>A source sentence with the gaps "[count]" and "[currCount]".</summary>
    public string desc { get; private set; } = "";

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type { get; private set; }

    public int count { get; private set; }

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal { get; private set; }

    /// <summary>Where chests are to be opened, those that count; all of them when it is empty.</summary>
    public IReadOnlyList<int> chestId { get; private set; } = [];

    /// <summary>What is reported must be of this quality.</summary>
    public int quality { get; protected set; } = AnyQuality;

    public SimpleRewardListConfig reward { get; protected set; } = [];

    /// <summary>Takes over what the message says.</summary>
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
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
        (count, chestId) = (parameters.intValue("count"), parameters.intListValue("chestId"));
        Read(Text("category"), Text("desc"), Text("type"), Text("calculation"));

        string Text(string key) => parameters.stringValue(key, "")!;
    }

    private void Read(string category, string desc, string type, string calculation) =>
        (isDaily, this.desc, this.type, cal) =
            (category == Daily, desc, TaskType.GetType(type), Cal.Cals.GetValueOrDefault(calculation, Cal.Add));
}

/// <summary>A reward for a number of claimed tasks.</summary>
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
