namespace Game.Screens;

/// <summary>The main screen needs two frames before the battle moves.</summary>
public enum EduGameStatus { None, Prepare, Start, Progress, Stop, Over }
