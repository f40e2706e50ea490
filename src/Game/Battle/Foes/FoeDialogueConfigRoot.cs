namespace Game.Battle.Foes;

/// <summary>What foes say.</summary>
// TODO: foes - dialogues
public sealed class FoeDialogueConfigRoot(Dictionary<string, object?> parameters)
{
    public int count { get; } = parameters.Count;
}
