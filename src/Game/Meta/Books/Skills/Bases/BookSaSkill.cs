namespace Game.Battle;

/// <summary>A book skill that makes use of its figure.</summary>
public abstract class BookSaSkill : BookSkill;
