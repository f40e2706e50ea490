namespace Game.Screens;

/// <summary>The main screen's status. It needs two frames before the battle runs.</summary>
public enum EduGameStatus { None, Prepare, Start, Progress, Stop, Over }
