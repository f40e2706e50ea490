namespace Game.Battle;

/// <summary>A dive among kites, which take their places round the hero as the tutor's rulers do.</summary>
public sealed class Foe24Attack5Config : Foe5Attack3Config;
