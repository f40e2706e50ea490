namespace Game.Modes;

/// <summary>What runs offer between their waves. A trial's root says it for all levels; a level may say it for itself.</summary>
internal sealed record TrialChoices(
    TrialBookSelectConfig BookSelect, TrialBuffSelectConfig BuffSelect, TrialRoguelikeConfig Roguelike,
    TrialAbilitySelectConfig AbilitySelect)
{
    public static readonly TrialChoices None = new(new(), new(), new(), new());

    public static TrialChoices Read(Dictionary<string, object?>? parameters)
    {
        return new(
            Section("bookSelect", None.BookSelect), Section("buffSelect", None.BuffSelect), Section("roguelike", None.Roguelike),
            Section("abilitySelect", None.AbilitySelect));

        T Section<T>(string key, T absent) where T : NSObject, new() =>
            parameters.containsKey(key) ? parameters.objectValueByDict<T>(key) : absent;
    }

    /// <summary>These, and the root's for each section that is absent here.</summary>
    public TrialChoices Over(TrialChoices root) => new(
        BookSelect == None.BookSelect ? root.BookSelect : BookSelect,
        BuffSelect == None.BuffSelect ? root.BuffSelect : BuffSelect,
        Roguelike == None.Roguelike ? root.Roguelike : Roguelike,
        AbilitySelect == None.AbilitySelect ? root.AbilitySelect : AbilitySelect);
}
