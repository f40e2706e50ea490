namespace Game.Battle;

/// <summary>A book skill that shows a skeleton animation on the hero.</summary>
public abstract class BookSaSkill : BookSkill;
