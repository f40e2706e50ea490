// Every area of the game sees the others, and those parts of the engine that nearly every file needs. The game's tests share this file.
global using System.Numerics;
global using Engine;
global using Engine.Assets;
global using Engine.Drawing;
global using Engine.Figures;
global using Engine.Scenes;
global using Engine.Tweens;
global using Engine.UI;
global using Game.App;
global using Game.Battle;
global using Game.Core;
global using Game.Data;
global using Game.Events;
global using Game.Guide;
global using Game.Meta;
global using Game.Modes;
global using Game.Net;
global using Game.Samples;
global using Game.Screens;
global using Game.Sdk;
global using Game.Social;
global using Game.State;
global using Game.Store;
global using Game.UI;
global using TaskStatus = Game.Meta.TaskStatus; // not that of System.Threading.Tasks
