using Game.Data;

namespace Game.Battle.Foes;

/// <summary>How often foes have said what they say.</summary>
// TODO: foes - dialogues
public sealed class FoeDialogueDataRoot : UnitSimpleData<FoeDialogueConfigRoot>;
