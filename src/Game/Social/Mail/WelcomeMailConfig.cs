using Messages;

namespace Game.Social;

/// <summary>Every player's first mail. It contains no gems, since a new player can't claim those yet.</summary>
public sealed class WelcomeMailConfig : NSConfigObject
{
    public const int MailId = 1;

    /// <summary>Null if the configuration has no such mail.</summary>
    public MailGetModel? Model { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        if (parameters.stringValue("name", "") is not { Length: > 0 } name)
            return;

        Model = new MailGetModel
        {
            Id = MailId,
            Name = name,
            Desc = parameters.stringValue("desc", ""),
            EndTime = int.MaxValue,
            Forever = true,
            Top = true,
            Rewards = { parameters.stringIntDictValue("rewards") },
        };
    }
}
